/// For a column that comes out of a pot: the clay doesn't hurt anybody while the pot hides it.
public class HarmlessInPot : Behaviour
{
    public float rim = 5;                                       // height of the pot, in units above the column's bed

    LavaToStoneGroup column;
    DamageTrigger bite;

    public override void OnStart()
    {
        column = Get<LavaToStoneGroup>();
        bite = column.damageTriggerCol.Get<DamageTrigger>();
    }

    public override void OnPhysicsStep()
    {
        bool isSeen = column.mainRigidbody2D.Position.Y - column.Transform.Position.Y > rim;
        if (!column.wasStoned && bite.Enabled != isSeen) column.SetHot(isSeen);
    }
}
