// later: the dash.
public class EnemyGround_Dash : EnemyState;
