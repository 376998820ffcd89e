/// Coins near the hero roll to him.
public class CoinMagnetSkill : BaseSkill
{
    public float attractionForce;               // share of the remaining way covered in a second
    public Curve attractionCurve;               // multiplies the force over the duration
    // Overridden in content/heroes/Skills.cs.
    public float attractionDuration = 1;        // seconds
    public float triggerRadius;
    public CoinMagnetUpdateData[] updateData = [];
}

public class CoinMagnetUpdateData : SkillUpdateData
{
    public float attractionForce, updateTriggerRadius;
}
