/// Plays a sound when a value that all shaders share, such as the fog, leaves 0 or returns to it.
public class CustomEventWhenShaderGlobalValueChange : Behaviour
{
    public enum Type { ChangeFromZero = 0, ChangeToZero = 1 }

    public string shaderGlobalValueName = "FogAlphaGlobal";
    public Type type;
    [AudioEvent] public string eventToLaunch = "";
    public SceneObject soundEvtTarget;                          // its own object when left empty

    int propertyID;
    float lastVal;

    public override void OnStart()
    {
        if (soundEvtTarget == null) soundEvtTarget = Object;
        propertyID = Shader.PropertyId(shaderGlobalValueName);
        lastVal = ShaderGlobals.GetFloat(propertyID);
    }

    public override void OnFrame()
    {
        if (string.IsNullOrEmpty(eventToLaunch) || soundEvtTarget == null) return;
        float value = ShaderGlobals.GetFloat(propertyID);
        bool hasCome = value != 0 && lastVal == 0, hasGone = value == 0 && lastVal != 0;
        lastVal = value;
        if (type == Type.ChangeToZero && hasGone) Audio.Fire(eventToLaunch, soundEvtTarget, "CustomEventWhenShaderGlobalValueChange ChangeToZero");
        if (type == Type.ChangeFromZero && hasCome) Audio.Fire(eventToLaunch, soundEvtTarget, "CustomEventWhenShaderGlobalValueChange ChangeFromZero");
    }
}
