// later: the soul that goes with a hero in the underworld.
public class SoulReferences : Behaviour
{
    public RigidBody rigid;
    public SpringJoint joint;
    public CollidingEnumerator underSoulColList;        // the elastic platform that it lies on
    public bool isElasticJumping, isPullingElastic, gliding, canTakeDamage = true;
    public float glidingRatio, glideOutSpeedRatio;
    public string fxOnDeath = "";
    public float soulModeStopMove;              // seconds for which the hero stands still

    public void StopSlideSound() { }
    public void ForceGlideAtRatio(float ratio, float speedRatio) { }
}
