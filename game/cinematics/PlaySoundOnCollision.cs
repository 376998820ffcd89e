/// A thing sounds when it bumps into another, by how fast it was.
// later: triggers, layers, the sounds of leaving and those that last while it touches.
public class PlaySoundOnCollision : Behaviour
{
    public class SoundInfo
    {
        [AudioEvent] public string soundName;
        public float speed;                                     // units a second from which it counts
    }

    public SoundInfo[] collisionEnter = [];                     // the slowest first
    // The figure in force stands in content/things/grabs/Props.cs.
    public float cooldown = 1.25f;                              // seconds

    float lastTimeEvent;

    public override void OnCollisionEnter(Contact contact) => PlayEnterSound(contact.RelativeVelocity.Length());

    public void PlayEnterSound(float speed)
    {
        if (Clock.Now - lastTimeEvent < cooldown) return;
        for (int i = collisionEnter.Length - 1; i >= 0; i--)
        {
            if (speed < collisionEnter[i].speed) continue;
            lastTimeEvent = Clock.Now;
            Audio.Fire(collisionEnter[i].soundName, Object);
            return;
        }
    }
}
