/// Settings that all grounds built during play share.
public class FriezeSetting : Asset
{
    public Curve profile;                           // how far the band bulges away from the player, from its inner to its outer edge
    public float groundCenter = 0.8f;               // share of the band that lies inside the outline
    public float groundHeight = 5;                  // units of depth where the profile is 1
    public int profileStep = 4;                     // rows of the band
    public float offsetFromCenterFrieze = -2.5f, centerPositionFrieze = 2.5f;
    public float centerFill = 2.484f, offsetFromCenterFill = -4.98f;
    public float backFriezeStrech = 1.05f;
    public SceneObject cornerTriggerPrefab, cliffTriggerPrefab;
    public SceneObject cornerTriggerBlockPrefab, cornerCliffTriggerPrefab, cliffTriggeBlockrOnlyPrefab;     // for a block's corners; for a column's end; for a block level with the ground
}
