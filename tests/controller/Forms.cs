/*
 * Tests the change between a hero and his child controller, and the rule against doubles. During
 * the change, life and bonuses go to the child, and on the way back the hero takes over the
 * child's place. Each test switches off the hero that BodyTest made and builds its own from pooled
 * templates, named after the player's number.
 */
using Brondelix.Content;

/// Another form can take a hero's place for a while. A player never has two characters at once.
public class Forms : BodyTest
{
    static PlayerControllerCustom Hero(int player, Vector3 at)
    {
        var template = SceneBuilding.Template("Hero" + player).With<PlayerControllerCustom>().With<HealthManager>().WithBody(2, 6);
        template.Transform.LocalScale = Vector3.One;
        var hero = PrefabPool.Instantiate(template, at, Quaternion.Identity).Get<PlayerControllerCustom>();
        hero.isPlayer = true;
        hero.graphics = new SceneObject("Graphics", hero.Transform);
        return hero;
    }

    [Fact]
    public void TheChildBorrowsTheHerosLifeAndGivesItBack()
    {
        hero.Object.Active = false;
        var borrak = Hero(0, default);
        var child = Hero(1, new(5, 0, 0));
        HealthManager life = borrak.HealthManager, ownLife = child.HealthManager;
        borrak.ReceiveBonus(BonusType.Damage, 2, 3, null, false);
        borrak.childController = child;
        borrak.SwitchToChildController();
        // The life itself changes hands, not a copy of its values: the child holds borrak's
        // HealthManager, and that one's controller is now the child.
        Assert.Equal((life, (CustomBehavior)child, 2f), (child.HealthManager, life.controller, child.ApplyDamageBonus(1)));
        Assert.True(borrak.Hidden && borrak.Invisible && !borrak.Enabled && !borrak.EnableInputs);

        // Moves the child away from both starting places, so that the check below proves that
        // borrak returns where the child stood.
        child.SetPosition(new(9, 3, 0));
        borrak.SwitchToNormalController(false);
        Assert.Equal((ownLife, (CustomBehavior)borrak), (child.HealthManager, life.controller));
        Assert.Equal(new(9, 3), borrak.GetRigidPosition());
        Assert.True(!borrak.Hidden && borrak.Enabled && borrak.EnableInputs && !borrak.IsDead);
        Assert.False(child.Object.ActiveInHierarchy);
    }

    [Fact]
    public void APlayersSecondCharacterIsRemoved()
    {
        hero.Object.Active = false;
        PlayerControllerCustom first = Hero(0, default), second = Hero(0, new(5, 0, 0));
        foreach (var each in new[] { first, second }) PlayerNetSpawner.PutInPlay(each);
        // The double is found while frames run, not in PutInPlay's caller. The character that came
        // first stays.
        Frame(2);
        Assert.True(first.Object.ActiveInHierarchy);
        Assert.False(second.Object.ActiveInHierarchy);
        Assert.Equal([first], PlayerNetSpawner.SpawnedPlayers);
        // The error belongs to the expected result, so it is checked and then cleared from the
        // list.
        Assert.Equal("DoublePlayerCheck Trigger, should not happen", Assert.Single(Errors));
        Errors.Clear();
    }
}
