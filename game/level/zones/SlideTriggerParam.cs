/// How a slope lets characters slide.
public class SlideTriggerParam
{
    public float forceRight = 1, forceLeft = 1;
    public bool alwaysLeftForce, alwaysRightForce;
    public float speedConservation;
    public float gravityRatio = 1;
}
