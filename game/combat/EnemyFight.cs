// later: the enemies' attacks.
public class EnemyFight : Controller2DFightComponent
{
    public bool imAmInFightZone;
}
