// later: calling others.
public class EnemyGroundSpawnEnemies : EnemyState;
