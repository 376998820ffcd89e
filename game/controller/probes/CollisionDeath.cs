/// Kills a character that was thrown, as soon as it hits something. This works only once `minimumTimeBeforeDeath` has passed.
public class CollisionDeath : Behaviour
{
    public Custom2DController controller;
    public float minimumTimeBeforeDeath;            // seconds

    float time;
    bool init, killed;

    public void Init(Custom2DController controller, float minimumTime)
    {
        (this.controller, minimumTimeBeforeDeath) = (controller, minimumTime);
        (time, killed, init) = (0, false, true);
    }

    public override void OnCollisionEnter(Contact contact) => killed |= init && time > minimumTimeBeforeDeath;
    public override void OnCollisionStay(Contact contact) => OnCollisionEnter(contact);

    public override void OnFrame()
    {
        time += Clock.Delta;
        if (killed) controller.Death(controller.Object);
    }
}
