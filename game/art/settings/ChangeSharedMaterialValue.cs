namespace Tavik.Visual;

/// When this component is switched on, it changes one value of a material, for everything that uses the material. The change stays.
public class ChangeSharedMaterialValue : Behaviour
{
    public Material sharedMaterial;
    public string paramName = "_Dissolve";
    public float desiredValue = 1;
    public float timeToGoToValue = 1;               // seconds
    public Curve curve;                             // from 0 to 1; without a curve, the value changes evenly

    Routine run;
    int propertyID;

    public override void OnEnabled()
    {
        propertyID = Shader.PropertyId(paramName);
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
