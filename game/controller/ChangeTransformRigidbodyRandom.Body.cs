public partial class ChangeTransformRigidbodyRandom
{
    /// Settings for a body while it is thrown or flies, and the values that it had before.
    public class ChangeRigidbody2DValues
    {
        public bool changeMass;
        public float mass;
        public float lastMass { get; set; }
        public bool changeLlinearDrag;
        public float linearDrag;
        public float lastLinearDrag { get; set; }
        public bool changeAngularDrag;
        public float angularDrag;
        public float lastAngularDrag { get; set; }
        public bool changeGravityScale;
        public float gravityScale;
        public float lastGravityScale { get; set; }
        public bool changeIsKinematic;
        public bool isKinematic;
        public bool lastIsKinematic { get; set; }
        public bool changeConstraints;
        public Freeze rigidBody2DConstraints;
        public Freeze lastRigidBody2DConstraints { get; set; }

        public ChangeRigidbody2DValues() { }

        public ChangeRigidbody2DValues(ChangeRigidbody2DValues other)
        {
            (changeMass, mass, lastMass) = (other.changeMass, other.mass, other.lastMass);
            (changeLlinearDrag, linearDrag, lastLinearDrag) = (other.changeLlinearDrag, other.linearDrag, other.lastLinearDrag);
            (changeAngularDrag, angularDrag, lastAngularDrag) = (other.changeAngularDrag, other.angularDrag, other.lastAngularDrag);
            (changeGravityScale, gravityScale, lastGravityScale) = (other.changeGravityScale, other.gravityScale, other.lastGravityScale);
            (changeIsKinematic, isKinematic, lastIsKinematic) = (other.changeIsKinematic, other.isKinematic, other.lastIsKinematic);
            (changeConstraints, rigidBody2DConstraints, lastRigidBody2DConstraints) = (other.changeConstraints, other.rigidBody2DConstraints, other.lastRigidBody2DConstraints);
        }

        public void ApplyChanges(RigidBody body)
        {
            (lastMass, lastLinearDrag, lastAngularDrag) = (body.Mass, body.Drag, body.AngularDrag);
            (lastGravityScale, lastIsKinematic, lastRigidBody2DConstraints) = (body.GravityScale, body.IsKinematic, body.Frozen);
            Write(body, mass, linearDrag, angularDrag, gravityScale, isKinematic, rigidBody2DConstraints);
        }

        public void RevertLastChanges(RigidBody body) =>
            Write(body, lastMass, lastLinearDrag, lastAngularDrag, lastGravityScale, lastIsKinematic, lastRigidBody2DConstraints);

        void Write(RigidBody body, float mass, float linearDrag, float angularDrag, float gravityScale, bool isKinematic, Freeze constraints)
        {
            if (changeMass) body.Mass = mass;
            if (changeLlinearDrag) body.Drag = linearDrag;
            if (changeAngularDrag) body.AngularDrag = angularDrag;
            if (changeGravityScale) body.GravityScale = gravityScale;
            if (changeIsKinematic) body.IsKinematic = isKinematic;
            if (changeConstraints) body.Frozen = constraints;
        }
    }
}
