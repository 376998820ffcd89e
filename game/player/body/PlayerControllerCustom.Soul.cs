// In the underworld a soul is tied to the hero, and the two pull on each other.
// later: aiming, shooting, gliding and the elastic jump.
public partial class PlayerControllerCustom
{
    public SoulReferences underworldSoul { get; set; }

    public void InitSoul() { }
    public void SoulUpdateDuringDash(float pull) { }
    public void UnderWorldSoulSpecificBehavior(float timeSinceInState) { }

    public void TeleportSoulPlayerTo(Vector2 newSoulPos, Vector2 newPlayerPos)
    {
        if (underworldSoul != null) underworldSoul.rigid.Position = newSoulPos;
        SetPosition(newPlayerPos.At(0));
    }

    void TeleportSoulTo(PlayerControllerCustom other)
    {
        var (mine, its) = (underworldSoul.rigid, other.underworldSoul.rigid);
        mine.Position = its.Position;
        mine.Velocity = its.Velocity;
        SetPosition((its.Position - Vector2.UnitY * underworldSoul.joint.distance).At(0));
    }
}
