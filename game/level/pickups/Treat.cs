/// A thing that heroes snatch in passing. It gives them a bonus for some seconds, or is only there for a joke.
public class Treat : Behaviour
{
    public BonusType bonus;
    public float value = 1;
    public float seconds = 5;
    public SceneObject sign;                            // template of the sign that shows the bonus on the hero
    [FxName] public string takenFx = "";

    bool isGone;

    public override void OnEnabled() => isGone = false;

    public override void OnTriggerEnter(Contact contact)
    {
        if (isGone || !contact.Other.GetAbove<Custom2DController>().Is(out var who) || !who.GetIsPlayerOrControlled()) return;
        isGone = true;
        if (bonus != BonusType.Size || PlayerNetSpawner.GetHardWareFromPlayer(who) is { playerSubTypeIndex: not PlayerSubType.Child })
            who.ReceiveBonus(bonus, value, seconds, BonusGraphic.Spawn(sign, bonus, who, seconds), false);
        FxSpawner.SpawnFx(takenFx, Transform.Position, null);
        PrefabPool.Release(Object);
    }
}
