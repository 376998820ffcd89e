// later: the sweeping beam.
public class EnemyLaserAttack : EnemyState;
