using Brondelix.Content.Puppets;
using static ReconstructionItem;
using static ReconstructionItem.ReconstructionObjectType;

namespace Brondelix.Content;

/// The six pots, as they lie about when nobody wears them.
public static class PotPieces
{
    const float Size = Drawing.UnitsPerWorldUnit * Potware.Scale;

    record Pot(ReconstructionObjectType Kind, float Radius, float MiddleBelowJoint, float Order);

    // Returns the kind and the size of a pot. `MiddleBelowJoint` says how far its middle lies below the joint it hangs on, in drawing units.
    static Pot Of(string bone) => bone switch
    {
        Potware.HeadPot => new(Head, 160, -170, 3),
        Potware.Fist => new(Weapon, 190, 250, 4),
        Potware.Pot => new(Large_RandomPlace, 300, 240, 0),
        Potware.Jug => new(Medium_RandomPlace, 170, 190, 2),
        _ => new(Small_RandomPlace, 110, 95, 5),
    };

    public static ReconstructionObjectType KindOf(string bone) => Of(bone).Kind;

    public static SceneObject Piece(string bone)
    {
        var (kind, _, _, order) = Of(bone);
        float radius = Of(bone).Radius * Potware.Scale;
        var middle = new Vector2(0, -Of(bone).MiddleBelowJoint * Potware.Scale);
        var piece = Template("Pot " + bone).OnLayer(Layers.Projectile)
            .With<RigidBody>(b => (b.GravityScale, b.Drag, b.AngularDrag, b.CenterOfMass, b.Interpolated) = (9, 0.1f, 2, middle, true))
            .With<CircleCollider>(c => (c.radius, c.offset, c.Material) = (radius, middle, new() { Name = "Pot", friction = 1, bounce = 0.3f }))
            .With<PlaySoundOnCollision>(p => (p.isCollision, p.collisionEnter, p.cooldown) = (true, [new() { soundName = "Potman_Chink", speed = 10 }], 0.12f))
            .Child("Skin", skin => skin.OnLayer(Layers.Projectile).With<CircleCollider>(c => (c.radius, c.offset, c.IsTrigger) = (radius, middle, true)))
            .Child("Looks", o => o.At(0, 0, -0.01f * order).Scaled(Size, Size).Child("Art", art => AddDrawings(art, bone)))
            .With<GoToTargetObject>(g =>
            {
                (g.shouldDestroy, g.touchExactTargetAtEnd) = (false, true);
                (g.maxTorque, g.maxSpeed, g.maxDistanceToTarget) = (40, 90, 40);
                (g.autoTouchTargetAfter, g.timeToTouchExactTargetAtEnd) = (0.5f + 0.12f * order, 0.28f);
            })
            .Child("Friends strike", o => o.At(middle.X, middle.Y).OnLayer(Layers.LevelDesign).Off()
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(12, 12), true)).With<AttackAIZone>())
            .With<PotFilling>(f => (f.fxOnBlow, f.rattleSound, f.friendStrikePlace) = (FightEffects.Knock, "Potman_Chink", f.Transform.Find("Friends strike").Object));
        return piece.With<ReconstructionItem>(i =>
            (i.type, i.speed, i.burstSpeed, i.visual, i.solidColliders) = (kind, 14, new(22, 30), piece.Transform.Find("Looks").Object, [piece.Get<Collider>()]));
    }

    static void AddDrawings(SceneObject art, string bone)
    {
        string drawing = bone == Potware.Pot ? "belly" : bone;
        Show(art, drawing, default, 0);
        if (bone == Potware.Fist) Show(art, "fingers", new(0, -430), 0.003f);
        if (bone == Potware.Pot) Show(art, "strawberry", new(214, -230), -0.002f);
        if (bone != Potware.HeadPot) return;
        Show(art, "hair-back", new(0, 320), 0.003f);
        Show(art, "hair", new(0, 320), -0.002f);
        Show(art, "eye-closed", new(32, 215), -0.004f);
        Show(art, "mouth-4", new(58, 92), -0.004f);
    }

    static void Show(SceneObject on, string drawing, Vector2 at, float depth) =>
        on.Child(drawing, o => o.At(at.X / Drawing.UnitsPerWorldUnit, at.Y / Drawing.UnitsPerWorldUnit, depth)
            .With<SpriteRenderer>(s => s.sprite = Drawings.Art("creatures/potman/" + drawing)));
}
