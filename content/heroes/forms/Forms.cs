using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Gives heroes the forms they turn into. Each form is a character of its own that comes into the level with its hero and waits unseen.
public sealed class Forms : ContentPart
{
    public static IEnumerable<HeroForm> All => Subclasses.All<HeroForm>();

    public static HeroForm[] Of(string hero) => [.. All.Where(form => form.Hero == hero).OrderBy(form => form.Transformation)];

    public static IEnumerable<(SceneObject Effect, int Ready)> Effects => All.SelectMany(form => form.Effects);

    /// Packs only the forms' baked animations: their templates are packed with those of their heroes.
    public override void Add(Pack pack)
    {
        foreach (var form in All) pack.Bake(Characters.SkeletonOf(form.Name), Template(form.Name).Shows(form.Name));
    }

    /// Gives a hero his forms, if he has any.
    public static void AddTo(SceneObject hero)
    {
        var forms = Of(hero.Name);
        if (forms.Length == 0) return;
        var own = hero.Get<HealthManager>();
        bool isPower = !hero.Get<PlayerControllerCustom>().normalPowerUps;
        hero.Tuned<OnSpawnPlayer>(s =>
            (s.transformationGameObject, s.allTransformationGameObjects) = (MakeManager(forms, own.maxLife, isPower), [.. forms.Select(Make)]));
        EngineObject.DestroyNow(own);
    }

    // The manager also holds the health that the hero and his forms share, because each of their bodies is hidden at times.
    // Some forms aren't the hero's own power. Only levels give him those, and they use up no power.
    static SceneObject MakeManager(HeroForm[] forms, float life, bool isPower)
    {
        var manager = Template(forms[0].Hero + " changes").With<HealthManager>(h => h.maxLife = life).With<TransformationManager>(m =>
        {
            m.transitionTypes = [.. forms.SelectMany(form => new[] { form.Transformation, form.Transformation + 1 })];
            m.inputTransformationControl = m.consumeRessource = isPower;
        });
        foreach (var way in manager.Get<TransformationManager>().transitionTypes)
            manager.Add(Type.GetType($"TransformationTransition{way}, {typeof(TransformationManager).Assembly.FullName}"));
        var ways = manager.GetAll<TransformationTransition>();
        for (int i = 0; i < forms.Length; i++) (ways[2 * i].coverEffect, ways[2 * i + 1].coverEffect) = forms[i].CoverEffects;
        return manager;
    }

    static SceneObject Make(HeroForm form)
    {
        var body = Template(form.Name).Tagged("Player").With<PlayerControllerCustom>().WithBody(form.Width, form.Movement.Height).With<PlayerFight>()
            .With<PlayerIA>(Hero.TuneFriend).With<FXEmitter>(e => e.characterType = form.Hero);
        var controller = body.Get<PlayerControllerCustom>();
        body.Get<RigidBody>().Drag = form.Movement.Drag;
        Hero.Tune(controller, form.Movement);
        (controller.isTransformation, controller.alignToGround, controller.uniquePlayerPrefabID) = (true, false, Array.IndexOf(Cast.Heroes, form.Hero));
        controller.allSkinData = Skins.Of(form);
        controller.UIspritePortrait = Drawings.Art(form.Folder + "/portrait");
        controller.teamIconOffset = new(0, (form.Height * form.DrawingScale / 2 + 2.4f) / 0.75f, 0);
        body.Hittable(form.Width, form.Movement.Height);
        var looks = new SceneObject("Graphics", body.Transform).Shows(form.Name).WithSounds();
        looks.Get<Animator>().graph = FormAnimator.For(form);
        looks.With<OilLantern>(l => (l.flame, l.glow, l.low) = (Drawn("lantern"), Drawn("glow"), Drawings.Art(form.Folder + "/lantern-low")));
        Highlighting.HighlightTransformedHero(looks);
        controller.graphics = looks;
        form.SetUpBody(body, looks);
        return body;

        SpriteRenderer Drawn(string part) => looks.Transform.Find(part).Object.GetBelow<SpriteRenderer>();
    }
}
