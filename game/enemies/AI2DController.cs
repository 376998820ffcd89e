// later: the enemy.
public class AI2DController : Custom2DController;
