namespace Tavik.Visual;

/// Moves one number of a material when it is switched on, for all that wear it. It isn't undone.
public class ChangeSharedMaterialValue : Behaviour
{
    public Material sharedMaterial;
    public string paramName = "_Dissolve";
    public float desiredValue = 1;
    public float timeToGoToValue = 1;               // seconds
    public Curve curve;                             // over 0 to 1; without one it goes evenly

    Routine run;
    int propertyID;

    public override void OnEnabled()
    {
        propertyID = Shader.Property(paramName);
        if (sharedMaterial == null) return;
        run.Stop();
        run = Run(BlendParam());
    }

    public override void OnDisabled() => run.Stop();

    public IEnumerator<Wait> BlendParam()
    {
        float from = sharedMaterial.GetFloat(propertyID);
        for (float time = 0; time < timeToGoToValue; time += Clock.Delta)
        {
            float share = time / timeToGoToValue;
            sharedMaterial.Set(propertyID, from + (curve is null ? share : curve.At(share)) * (desiredValue - from));
            yield return Wait.NextFrame;
        }
        if (sharedMaterial != null) sharedMaterial.Set(propertyID, desiredValue);
    }
}
