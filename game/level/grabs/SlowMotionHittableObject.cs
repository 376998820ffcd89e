/// A thing that a hero aims and hits across the level.
// later: holding the hero, and flying off.
public class SlowMotionHittableObject : Behaviour
{
    public class PlayersToSlow
    {
        public bool wasInFlyMode;
    }

    public Transform arrow;

    public PlayersToSlow GetPlayersToSlow(PlayerControllerCustom player) => null;
    public void HitDirection(Vector2 dir) { }
    public void Remove(PlayerControllerCustom player, bool noPlayerStateChange) { }
}
