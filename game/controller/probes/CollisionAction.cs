/// Runs an action at the first contact after some seconds. States put it on a body and start it.
public class CollisionAction : Behaviour
{
    public float minimumTimeBeforeAction;           // seconds
    public bool onlyOneTime = true;
    public LayerMask mask;                          // layers whose touch counts; if empty, all of them

    float time;
    bool init, trigger;
    Action<object> toDo;
    object param;

    public bool done { get; set; }

    public void Init(Action<object> toDo, object param, float minimumTime, bool trigger, LayerMask mask)
    {
        (this.toDo, this.param, minimumTimeBeforeAction, this.trigger, this.mask) = (toDo, param, minimumTime, trigger, mask);
        (time, done, init) = (0, false, true);
    }

    public override void OnFrame() => time += Clock.Delta;

    public override void OnCollisionEnter(Contact contact) => HandleTouch(contact, false);
    public override void OnCollisionStay(Contact contact) => HandleTouch(contact, false);
    public override void OnTriggerEnter(Contact contact) => HandleTouch(contact, true);
    public override void OnTriggerStay(Contact contact) => HandleTouch(contact, true);

    void HandleTouch(in Contact contact, bool isTrigger)
    {
        if (!init || isTrigger != trigger || time <= minimumTimeBeforeAction || done && onlyOneTime) return;
        if (mask != LayerMask.None && !mask.Has(contact.Other.Layer)) return;
        done = true;
        toDo?.Invoke(param);
    }
}
