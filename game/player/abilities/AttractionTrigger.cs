/// Things that come into its circle fly to the hero.
public abstract class AttractionTrigger : SkillTrigger
{
    // Overridden in content/heroes/souls/Soul.cs.
    public float colliderRadius = 20;
    public float attractionForce = 1;           // share of the remaining way covered in a second

    protected bool triggerValueInitialize;

    protected Vector3 NextMoveToPlayerController(Vector3 position) => Blend(position, controller.GetPosition(), Clock.UnscaledDelta * attractionForce);
}
