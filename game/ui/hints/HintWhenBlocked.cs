/// On a foe who blocks: tells the hero whose blows keep glancing off what to do instead.
public class HintWhenBlocked : Behaviour
{
    [Needed, HintName] public string hintID = "";
    public int afterBlows = 2;
    public float duration = 5;                      // seconds
    public float tellsAgain;                        // seconds, if his blows still glance off then; 0 is once in a visit of the level

    int blocked;
    float nextAt;                                   // on the game's clock

    public override void OnWake() => EventManager.AddListener(CustomMessage.EnemyDefendFromPlayer, OnParry);
    public override void OnDestroyed() => EventManager.RemoveListener(CustomMessage.EnemyDefendFromPlayer, OnParry);

    void OnParry(object hit)
    {
        if (hit is not FightComponent.HitInfo info || info.victim != Object || info.attacker == null || !info.attacker.Get<PlayerControllerCustom>().Is(out var hero)) return;
        if (++blocked < afterBlows) return;
        if (tellsAgain <= 0) PlayerUI.TellOnce(hintID, hero, duration);
        else if (Clock.Now >= nextAt && PlayerUI.Current.Is(out var hud) && !hud.DialogActive)
        {
            nextAt = Clock.Now + tellsAgain;
            hud.ApplyHint(hintID, duration, hero.PlayerInput);
        }
    }
}
