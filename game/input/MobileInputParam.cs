// later: its contents.
public class MobileInputParam : Asset
{
    public class OverrideStickParam
    {
        /// What the stick on the screen aims.
        public enum ActionType { Normal = 0, ElasticJump = 1, SoulShoot = 2, LoopAttack = 3, YestinAim = 4, SlowMoAim = 5, GrabAim = 6, CloudFly = 7 }
    }
}
