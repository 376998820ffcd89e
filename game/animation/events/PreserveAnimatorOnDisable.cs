/// Keeps the values of an animator's parameters while its object is switched off.
public class PreserveAnimatorOnDisable : Behaviour
{
    public class AnimParam
    {
        public ParameterType type;
        public string paramName = "";
        public object data;                                       // null for a trigger

        public object getData() => data;
    }

    [NotStored] public Animator anim;
    [NotStored] public List<AnimParam> parms = new();

    public override void OnStart() => anim = Get<Animator>();

    /// Call it before the object is switched off.
    public void OnAnimDisable()
    {
        if (anim == null) return;
        foreach (var parameter in anim.Parameters) parms.Add(new() { type = parameter.type, paramName = parameter.name, data = Read(parameter) });
    }

    object Read(AnimatorParameter parameter) => parameter.type switch
    {
        ParameterType.Float => anim.GetFloat(parameter.name),
        ParameterType.Int => anim.GetInt(parameter.name),
        ParameterType.Bool => anim.GetBool(parameter.name),
        _ => null,
    };

    public override void OnEnabled()
    {
        if (anim == null) return;
        foreach (var kept in parms) Write(kept.paramName, kept.getData());
        parms.Clear();
    }

    void Write(string name, object value)
    {
        if (value is float number) anim.SetFloat(name, number);
        else if (value is int whole) anim.SetInt(name, whole);
        else if (value is bool on) anim.SetBool(name, on);
    }
}
