/// Heroes have jumped off enough walls.
public class WallJumpAchievement : Achievement
{
    public int WallJumpValue;

    public override bool CheckIsCompleted() => Values.GetWallJumpCount >= WallJumpValue;
    public override int GetProgression() => WallJumpValue == 0 ? 0 : Values.GetWallJumpCount * 100 / WallJumpValue;
}
