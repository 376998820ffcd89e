using static MobileInputParam.OverrideStickParam;

namespace Brondelix.Content;

/// The on-screen stick follows the finger while a hero walks, and stays where it is while he aims.
public sealed class TouchStickTuning : ContentPart
{
    public override void Add(Pack pack) => pack.AddResource(GlobalParam.MOBILE_INPUTPARAM_NAME, new MobileInputParam
    {
        overrideStickSnapDirection =
        [
            Aims(ActionType.ElasticJump), Aims(ActionType.SoulShoot), Aims(ActionType.LoopAttack), Aims(ActionType.YestinAim), Aims(ActionType.SlowMoAim),
            Aims(ActionType.GrabAim, SnapDirections.Eight), new() { action = ActionType.CloudFly, followTouchPosition = true },
        ],
    });

    static MobileInputParam.OverrideStickParam Aims(ActionType action, SnapDirections directions = SnapDirections.All) =>
        new() { action = action, snapDirection = directions };
}
