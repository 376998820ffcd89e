namespace Brondelix.Engine;

// The hooks of a component, in the order in which they run. All of them are ordinary methods:
// game code calls them again when it resets a pooled object.
public abstract partial class Component
{
    /// Runs once, when the object first becomes active, even if the component is switched off.
    public virtual void OnWake() { }

    /// Runs each time the component or its object is switched on.
    public virtual void OnEnabled() { }

    /// Runs once, before the component's first frame or physics step.
    public virtual void OnStart() { }

    /// Runs in each physics step of `Clock.Step` seconds, before bodies are moved.
    public virtual void OnPhysicsStep() { }

    public virtual void OnTriggerEnter(Contact contact) { }
    public virtual void OnTriggerStay(Contact contact) { }
    public virtual void OnTriggerExit(Contact contact) { }
    public virtual void OnCollisionEnter(Contact contact) { }
    public virtual void OnCollisionStay(Contact contact) { }
    public virtual void OnCollisionExit(Contact contact) { }

    /// Runs in each frame.
    public virtual void OnFrame() { }

    /// Runs after the object's animator has advanced. Characters choose their drawn frame here.
    public virtual void OnAnimated() { }

    /// Runs after all frame hooks.
    public virtual void OnLateFrame() { }

    /// A renderer of the object became visible to some camera.
    public virtual void OnSeen() { }

    /// A renderer of the object is no longer visible to any camera. The object's other renderers may still be visible.
    public virtual void OnUnseen() { }

    /// On a camera's object: these run just before and just after the camera draws.
    public virtual void OnBeforeDraw() { }
    public virtual void OnAfterDraw() { }

    /// On a camera's object: passes the camera's picture on to the target, usually through a material.
    public virtual void OnPicture(Picture source, Picture target) { }

    /// The window gained or lost the focus.
    public virtual void OnFocus(bool focused) { }

    /// The system paused or resumed the game.
    public virtual void OnSuspend(bool suspended) { }

    /// Runs each time the component or its object is switched off, and before the component is destroyed.
    public virtual void OnDisabled() { }

    /// Runs at the end of the frame in which the component is destroyed. Everything can still be read.
    public virtual void OnDestroyed() { }
}
