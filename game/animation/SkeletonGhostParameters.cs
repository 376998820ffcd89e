// later: its contents.
public class SkeletonGhostParameters
{
    public void ApplyNewParam(SkeletonGhost ghost) { }
}
