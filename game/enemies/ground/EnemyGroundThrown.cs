// later: the flight of a thrown enemy.
public class EnemyGroundThrown : EnemyState;
