// later: waiting to be taken over. Until then it dies like any other.
public class EnemyGroundNearlyDead : EnemyGroundDead;
