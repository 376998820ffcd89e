/// What heroes say to players who may skip a level or make it easier.
// later: the words.
public class SkipDialogsDatas : Asset
{
    public float bossLifeMalusRatio = 0.3f;     // how much the boss loses when they want help
}
