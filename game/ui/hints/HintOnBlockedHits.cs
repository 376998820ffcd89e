/// Belongs on a foe who blocks. When blows keep glancing off, the hero is shown what to do instead. All foes with the same hint count together.
public class HintOnBlockedHits : Behaviour
{
    [Needed, HintName] public string hintID = "";
    [HintName] public string firstHintID = "";      // shown instead until blows have landed on the weak spot
    public WeakSpotSign first;
    public int hitsUntilHint = 2;
    public int graceHits = 4;                       // extra blows that may glance off after a foe was hurt: the hero knows by then how to hurt it, and only strikes on a little too long
    public float duration = 5;                      // seconds
    public float repeatAfter;                       // seconds until the hint comes again if blows still glance off; 0: only once per visit of the level

    float lastLife;
    float nextHintAt;                               // earliest time for the next hint, on the game's clock

    string Hint => first != null && !first.IsDiscovered ? firstHintID : hintID;

    // Blows that glanced off since the hint was last shown, or since one of these foes was hurt.
    ref int BlockedHits => ref ShownMessages.CountFor(new(Scenes.Active.Name, hintID, Vector3.Zero));

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    public override void OnDisabled() => ResetCountIfHurt();

    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    void ResetCountIfHurt()
    {
        if (!Get<HealthManager>().Is(out var health)) return;
        if (health.CurrentLife < (lastLife > 0 ? lastLife : health.maxLife)) BlockedHits = -graceHits;
        lastLife = health.CurrentLife;
    }

    void OnParry(object hit)
    {
        if (hit is FightComponent.HitInfo info && info.victim == Object && info.attacker != null) CountBlockedHit(info.attacker);
    }

    /// Counts a blow that glanced off, and shows the hint when it is time.
    public void CountBlockedHit(SceneObject attacker)
    {
        if (!attacker.Get<PlayerControllerCustom>().Is(out var hero)) return;
        ResetCountIfHurt();
        if (++BlockedHits < hitsUntilHint || !PlayerUI.Current.Is(out var hud) || !hud.CanShowFoeHint) return;
        if (repeatAfter <= 0) PlayerUI.ShowHintOnce(Hint, hero, duration);
        else if (Clock.Now >= nextHintAt)
        {
            (nextHintAt, BlockedHits) = (Clock.Now + repeatAfter, 0);
            hud.ApplyHint(Hint, duration, hero.PlayerInput, about: Transform);
        }
    }
}
