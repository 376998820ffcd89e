// later: hanging on a corner.
public class PlayerState_GrabCorner : PlayerState
{
    public CornerTrigger GetCornerComponentToAdd() => null;
    public void SetOtherPlayerAttachedToSameCorner(PlayerControllerCustom other) { }
}
