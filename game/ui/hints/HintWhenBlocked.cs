/// On a foe who blocks: tells the hero whose blows keep glancing off what to do instead.
public class HintWhenBlocked : Behaviour
{
    const int Overrun = 4;                          // blows that may glance off whoever has just hurt him: he knows how, and strikes on a little too long

    [Needed, HintName] public string hintID = "";
    public int afterBlows = 2;
    public float duration = 5;                      // seconds
    public float tellsAgain;                        // seconds, if his blows still glance off then; 0 is once in a visit of the level

    int blocked;                                    // since it was last told, or hurt
    float lifeThen;
    float nextAt;                                   // on the game's clock

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    void OnParry(object hit)
    {
        if (hit is FightComponent.HitInfo info && info.victim == Object && info.attacker != null) TellWhomItStopped(info.attacker);
    }

    /// Counts his blows that glanced off.
    public void TellWhomItStopped(SceneObject attacker)
    {
        if (!attacker.Get<PlayerControllerCustom>().Is(out var hero)) return;
        if (tellsAgain > 0 && Get<HealthManager>().Is(out var health))
        {
            if (health.CurrentLife < (lifeThen > 0 ? lifeThen : health.maxLife)) blocked = -Overrun;
            lifeThen = health.CurrentLife;
        }
        if (++blocked < afterBlows || PlayerUI.Current.Is(out var shown) && shown.panelNameInstance != null) return;      // below his name it would lie over his face
        if (tellsAgain <= 0) PlayerUI.TellOnce(hintID, hero, duration);
        else if (Clock.Now >= nextAt && PlayerUI.Current.Is(out var hud) && !hud.DialogActive && !hud.IsWarning)
        {
            (nextAt, blocked) = (Clock.Now + tellsAgain, 0);
            hud.ApplyHint(hintID, duration, hero.PlayerInput, about: Transform);
        }
    }
}
