/// On a foe who blocks: tells the hero whose blows keep glancing off what to do instead. All foes with the same hint count together.
public class HintWhenBlocked : Behaviour
{
    [Needed, HintName] public string hintID = "";
    [HintName] public string firstHintID = "";      // told in its place until blows have landed where `first` points
    public PointsWhereItHurts first;
    public int afterBlows = 2;
    public int overrun = 4;                         // blows that may glance off whoever has just hurt one of them: he knows how, and strikes on a little too long
    public float duration = 5;                      // seconds
    public float tellsAgain;                        // seconds, if his blows still glance off then; 0 is once in a visit of the level

    float lifeThen;
    float nextAt;                                   // on the game's clock

    string Hint => first != null && !first.IsFoundOut ? firstHintID : hintID;

    // Blows that glanced off since it was last told, or since one of them was hurt.
    ref int Blocked => ref ToldInThisVisit.CountFor(new(Scenes.Active.Name, hintID, Vector3.Zero));

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    public override void OnDisabled() => Look();

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    void Look()
    {
        if (!Get<HealthManager>().Is(out var health)) return;
        if (health.CurrentLife < (lifeThen > 0 ? lifeThen : health.maxLife)) Blocked = -overrun;
        lifeThen = health.CurrentLife;
    }

    void OnParry(object hit)
    {
        if (hit is FightComponent.HitInfo info && info.victim == Object && info.attacker != null) TellWhomItStopped(info.attacker);
    }

    /// Counts his blows that glanced off.
    public void TellWhomItStopped(SceneObject attacker)
    {
        if (!attacker.Get<PlayerControllerCustom>().Is(out var hero)) return;
        Look();
        if (++Blocked < afterBlows || !PlayerUI.Current.Is(out var hud) || !hud.MayTellOfFoe) return;
        if (tellsAgain <= 0) PlayerUI.TellOnce(Hint, hero, duration);
        else if (Clock.Now >= nextAt)
        {
            (nextAt, Blocked) = (Clock.Now + tellsAgain, 0);
            hud.ApplyHint(Hint, duration, hero.PlayerInput, about: Transform);
        }
    }
}
