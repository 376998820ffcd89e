// The platform's sounds when it tilts, stops and hits the ground.
public partial class UnstablePlatform
{
    /// <summary>
    /// The trailing space makes BumpLabel a different string, so stop and impact sounds go out
    /// under another label than the rolling ones.
    /// </summary>
    const string RollLabel = "Event from UnstablePlatform", BumpLabel = RollLabel + " ";

    // Overridden in content/things/Boughs.cs.
    [AudioEvent] public string rockRotationRightSE = "GPE_Rock_Huge_Roll_Start_A", rockRotationLeftSE = "GPE_Rock_Huge_Roll_Start_B";
    public float minAngularVelocity = 0.1f;                 // degrees a second below which the platform makes no rolling sound
    public float angularVelocityHeavyThreshold = 15;
    [AudioEvent] public string rockRotationStopLoopSE = "GPE_Rock_Huge_Roll_Stop_Lp", rockRotationStopLightSE = "GPE_Rock_Huge_Roll_Stop_Lgt", rockRotationStopHeavySE = "GPE_Rock_Huge_Roll_Stop_Hvy";
    public float impactVelocityHeavyThreshold = 15;         // units a second: impacts at this speed or faster sound heavy
    [AudioEvent] public string rockImpactLightSE = "GPE_Rock_Huge_Hit_Lgt", rockImpactHeavySE = "GPE_Rock_Huge_Hit_Hvy";
    public SceneObject soundReceiver;                       // if not set, this object

    bool isPlayingSound;
    /// <summary>
    /// Only meaningful while `isPlayingSound` is true.
    /// </summary>
    float lastAngularVelocitySign;

    /// <summary>
    /// Tilt calls this every frame, but a sound is fired only when the state changes. If the spin
    /// goes from 5 to -5, the old loop is stopped and the left one starts.
    /// </summary>
    void PlayRollingSound()
    {
        float spin = rigid.AngularVelocity;
        if (MathF.Abs(spin) < minAngularVelocity) EndRollingSound();
        else if (!isPlayingSound || lastAngularVelocitySign != Sign(spin))
        {
            EndRollingSound();
            Audio.Fire(spin < 0 ? rockRotationLeftSE : rockRotationRightSE, soundReceiver, RollLabel);
            (isPlayingSound, lastAngularVelocitySign) = (true, Sign(spin));
        }
    }

    /// <summary>
    /// The flag lets callers repeat this freely: the stop event goes out once for each started
    /// loop.
    /// </summary>
    void EndRollingSound()
    {
        if (isPlayingSound) Audio.Fire(rockRotationStopLoopSE, soundReceiver, RollLabel);
        isPlayingSound = false;
    }

    /// <summary>
    /// HandleRotationLimit must call this before it sets the spin to zero, since the speed picks
    /// the sound: with a threshold of 15, a spin of 20 is heavy and 10 is light. The loop is ended
    /// last because that clears the flag tested here.
    /// </summary>
    void PlayStopSound()
    {
        float spin = MathF.Abs(rigid.AngularVelocity);
        if (isPlayingSound && spin > minAngularVelocity)
            Audio.Fire(spin >= angularVelocityHeavyThreshold ? rockRotationStopHeavySE : rockRotationStopLightSE, soundReceiver, BumpLabel);
        EndRollingSound();
    }

    /// <summary>
    /// Ends the loop here because no later frame would do it while the platform is disabled.
    /// </summary>
    public override void OnDisabled() => EndRollingSound();

    public override void OnCollisionEnter(Contact contact)
    {
        if (rigid == null || contact.Other.Layer != Layers.Ground) return;
        Audio.Fire(contact.RelativeVelocity.Length() >= impactVelocityHeavyThreshold ? rockImpactHeavySE : rockImpactLightSE, soundReceiver, BumpLabel);
    }
}
