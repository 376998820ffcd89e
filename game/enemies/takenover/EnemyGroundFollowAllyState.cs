// later: running after the hero whose ally it is.
public class EnemyGroundFollowAllyState : State
{
    public void SetTargetToFollow(Vector2 point) { }
}
