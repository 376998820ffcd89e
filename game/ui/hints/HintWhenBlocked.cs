/// Belongs on a foe who blocks. When blows keep glancing off, the hero is shown what to do instead. All foes with the same hint count together.
public class HintWhenBlocked : Behaviour
{
    [Needed, HintName] public string hintID = "";
    [HintName] public string firstHintID = "";      // shown instead until blows have landed on the weak spot
    public PointsWhereItHurts first;
    public int afterBlows = 2;
    public int overrun = 4;                         // extra blows that may glance off after a foe was hurt: that hero knows how, and just strikes on a little too long
    public float duration = 5;                      // seconds
    public float tellsAgain;                        // seconds until the hint comes again if blows still glance off; 0: only once per visit of the level

    float lifeThen;
    float nextAt;                                   // earliest time for the next hint, on the game's clock

    string Hint => first != null && !first.IsFoundOut ? firstHintID : hintID;

    // Blows that glanced off since the hint was last shown, or since one of these foes was hurt.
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

    /// Counts a blow that glanced off, and shows the hint when it is time.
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
