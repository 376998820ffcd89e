namespace Tavik.Visual;

/// A chain of pieces that trail behind the first one. The wind carries them along, and each piece turns towards the one before.
public class SkinnedTrail : UpdateOnVisible
{
    const float FramesASecond = 60;

    public float strechPower = 0.99f;           // a piece that is too far from the one before moves towards it, by at most this share of the distance in a frame
    public float[] rotationAdaptation = [];     // for each piece: how far it turns towards the one before, from 0 (not at all) to 1 (fully)
    public Vector3 windPower;                   // units a second
    public Transform[] bones = [];              // from the root to the tip

    Quaternion[] rotationsOriginZ = [];
    float[] bonesDistances = [];

    public override void StartVisible()
    {
        if (bones.Length == 0)
        {
            TavikDebug.LogArtSettingsWarning("Bones must be selected in SkinnedTrail Component in : " + Name, this);
            return;
        }
        rotationsOriginZ = Array.ConvertAll(bones, static bone => bone.LocalRotation);
        bonesDistances = new float[bones.Length - 1];
        for (int i = 1; i < bones.Length; i++) bonesDistances[i - 1] = Vector2.Distance(PlaceOf(i - 1), PlaceOf(i));
    }

    Vector2 PlaceOf(int bone) => bones[bone].LocalPosition.Flat();

    public override void UpdateVisible()
    {
        WindPosition();
        RemancePosition();
        RotateOnVelocity();
    }

    public void WindPosition()
    {
        for (int i = 1; i < bones.Length; i++) bones[i].LocalPosition += Vector3.Transform(windPower * Clock.Delta, bones[i].LocalRotation);
    }

    /// Pulls each piece back if it is too far from the one before.
    public void RemancePosition()
    {
        for (int i = 1; i < bones.Length; i++)
        {
            float tooFar = Vector2.Distance(PlaceOf(i - 1), PlaceOf(i)) - bonesDistances[i - 1];
            if (tooFar <= 0) continue;
            float left = MathF.Pow(1 - strechPower * float.Min(1, tooFar), FramesASecond * Clock.Delta);
            bones[i].LocalPosition = Blend(PlaceOf(i - 1), PlaceOf(i), left).WithZ(0);
        }
    }

    /// Turns each piece's top towards the one before.
    public void RotateOnVelocity()
    {
        for (int i = 1; i < bones.Length; i++)
        {
            var way = PlaceOf(i - 1) - PlaceOf(i);
            if (Same(way, Vector2.Zero)) continue;
            float turns = i < rotationAdaptation.Length ? float.Clamp(rotationAdaptation[i], 0, 1) : 0;
            bones[i].LocalRotation = Quaternion.Lerp(rotationsOriginZ[i - 1], Angles.PlaneRotation(Angles.OfDirection(way) - 90), turns);
        }
    }
}
