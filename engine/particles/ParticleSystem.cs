namespace Brondelix.Engine;

public enum ParticleShape { Point, Circle, Cone, Box, Edge }

/// Throws out small pictures that live for a while: dust, sparks, leaves, fireflies.
public sealed partial class ParticleSystem : Renderer
{
    // The effect as a whole.
    public float duration = 5;                  // seconds of emission, or of a round of it
    public bool loops = true;
    public bool startsBySelf = true;            // plays as soon as it is switched on
    public bool startsFull;                     // begins as if a round had passed
    public Amount startDelay = 0;               // seconds
    public float speed = 1;                     // of the effect's time
    public bool inRealTime;                     // goes on while the game's time stands still
    public bool inWorld;                        // particles stay behind when the object moves
    public int limit = 1000;                    // particles at once

    // What comes out.
    public bool emits = true;                   // off: those that are out live on
    public Amount rate = 10;                    // particles a second
    public Amount ratePerUnit = 0;              // particles for each unit that the object moves
    public Burst[] bursts = [];
    public ParticleShape shape = ParticleShape.Cone;
    public Vector3 shapeSize = Vector3.One;     // of the box and the edge
    public float radius = 1;                    // of circle and cone
    public float angle = 25;                    // degrees by which the cone opens to each side of up

    // How each particle begins.
    public Amount lifetime = 5;                 // seconds
    public Amount startSpeed = 5;               // units a second, outward
    public Amount startSize = 1;                // units
    public Amount startAngle = 0;               // degrees
    public Color startColor = Color.White;
    public Color? otherColor;                   // each begins anywhere between the two

    // How it lives.
    public Vector3 gravity;                     // units a second, each second
    public float drag;                          // share of the speed lost a second
    public Amount spin = 0;                     // degrees a second
    public Vector3 wander;                      // units a second of aimless drifting
    public float wanderEvery = 1;               // seconds between its turns
    public Curve? sizeOver;                     // multiplies the size over its life
    public Gradient? colorOver;                 // multiplies the colour over its life

    // How it looks.
    public Sprite[] sprites = [];               // each shows one of them, or all in turn
    public bool playsSprites;                   // all in turn over its life
    public float stretch;                       // seconds of its flight that it is drawn long

    public bool IsPlaying => throw new NotImplementedException();
    public bool IsPaused => throw new NotImplementedException();
    public bool IsStopped => throw new NotImplementedException();

    /// Plays, or has particles that still live.
    public bool IsAlive(bool withChildren = true) => throw new NotImplementedException();

    /// Particles that live now.
    public int Count => throw new NotImplementedException();

    /// Seconds into the effect, or into its present round.
    public float Time => throw new NotImplementedException();

    /// Starts, or goes on after a pause. Children are the particle systems on all objects below.
    public void Play(bool withChildren = true) => throw new NotImplementedException();

    /// Everything stands still.
    public void Pause(bool withChildren = true) => throw new NotImplementedException();

    /// No new particles; those that are out live on unless they shall go too.
    public void Stop(bool withChildren = true, bool clear = false) => throw new NotImplementedException();

    public void Clear(bool withChildren = true) => throw new NotImplementedException();

    /// Throws some out now.
    public void Emit(int count) => throw new NotImplementedException();

    /// Moves on by hand. From then on its own time stands still, until it is played again.
    public void Advance(float seconds, bool withChildren = true, bool restart = false) => throw new NotImplementedException();

    private protected override Bounds ShownBounds => throw new NotImplementedException();

    internal override void Draw(Painter painter) => throw new NotImplementedException();
}
