using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The four heroes as children, ready to play. They are small, slow and harmless, but their humming heals friends and makes foes hold still.
public sealed class Seedlings : ContentPart
{
    const float Height = 3, Width = 1.7f;        // units
    const float HumTime = 10, HumCooldown = 8;   // seconds that a child can hum in one breath; seconds until the breath is full again

    static readonly MovementValues movement = new(Height: Height, Speed: 16, Drag: 9, Jump: 620, Gravity: 5, Glide: 1, Bounce: 700);

    [KeepOnReset] static readonly Dictionary<string, SceneObject> templates = new();

    public static string Of(string hero) => hero + nameof(Seedling);

    public override void Add(Pack pack)
    {
        foreach (string hero in Cast.Heroes)
        {
            var template = Make(hero);
            pack.Bake(Characters.SkeletonOf(Of(hero)), template);
            pack.Bundle(AssetBundleCustomManager.EnsureBundlePath(AssetBundleCustomManager.AssetBundleType.Player, Of(hero)), template);
        }
    }

    static SceneObject Make(string hero)
    {
        if (templates.TryGetValue(hero, out var made)) return made;
        var child = Hero.PlayableBody(Of(hero), hero, Width, movement).WithDashes();
        var controller = child.Get<PlayerControllerCustom>();
        (controller.maxWalkSpeedX, controller.walkSpeed, controller.maxPossibleJumps) = (6, 6 * movement.Drag, 1);

        var (fight, power) = (child.Get<PlayerFight>(), child.Get<PlayerStateMachine>().powerUp);
        HeroPowers.AddHumming(child, power);
        // his breath comes back by itself, and he needs no skill to hum
        (fight.powerUpNeedsSkill, fight.powerUpRegenRessourcePerSecond) = (false, fight.maxPowerUpRessource / HumCooldown);
        power.powerUpRessourceConsumption = fight.maxPowerUpRessource / HumTime + fight.powerUpRegenRessourcePerSecond;

        var looks = new SceneObject("Graphics", child.Transform).Shows(Of(hero)).WithSounds();
        looks.Tuned<CustomAnimator>(c => c.bonesToSave = [.. c.bonesToSave, "head"]);
        looks.Get<Animator>().graph = SeedlingAnimator.For(Of(hero));
        looks.AddAfterImages(GameTuning.Game.playersColor[controller.uniquePlayerPrefabID]);
        controller.graphics = looks;
        controller.onlyGraphicPrefab = Hero.Figure(Of(hero), "Idle");
        Highlighting.HighlightHero(child, looks);
        return templates[hero] = child;
    }
}
