/// How the stick on the touch screen moves, normally and while aiming.
public class MobileInputParam : Asset
{
    public class OverrideStickParam
    {
        /// The move that the stick aims.
        public enum ActionType { Normal = 0, ElasticJump = 1, SoulShoot = 2, LoopAttack = 3, YestinAim = 4, SlowMoAim = 5, GrabAim = 6, CloudFly = 7 }

        public ActionType action;
        public SnapDirections snapDirection;
        public bool followTouchPosition;
    }

    public SnapDirections defaultStickSnapDirection;
    public bool defaultFollowTouchPosition = true;
    public OverrideStickParam[] overrideStickSnapDirection = [];

    public OverrideStickParam GetOverrideSnapValue(OverrideStickParam.ActionType action) =>
        Array.Find(overrideStickSnapDirection, each => each.action == action) ?? new() { snapDirection = defaultStickSnapDirection, followTouchPosition = defaultFollowTouchPosition };
}
