/// On a foe who blocks: tells the hero whose blows keep glancing off what to do instead, once in a visit of the level.
public class HintWhenBlocked : Behaviour
{
    [Needed, HintName] public string hintID = "";
    public int afterBlows = 2;
    public float duration = 5;                      // seconds

    int blocked;

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object || info.attacker == null || !info.attacker.Get<PlayerControllerCustom>().Is(out var hero)) return;
        if (++blocked >= afterBlows) PlayerUI.TellOnce(hintID, hero, duration);
    }
}
