using static CustomizableTouchManager;
using Tavik.Visual;

namespace Brondelix.Content;

/// Stick and buttons for touch screens, over the game, and the page on which players arrange them.
static class TouchHud
{
    /// A place on the screen, for one button or for several that never show together. Players arrange them as one.
    sealed record ControlPlace(string Name, float X, float Y, float Size, float AnchorX)
    {
        public SceneObject Control;
    }

    static ControlPlace Right(string name, float x, float y, float size) => new(name, x, y, size, 1);

    public static void AddTo(PlayerUI ui)
    {
        var screen = ui.mobilePlayableCharacterControlUI = ui.Object.Part("Touch").Off();
        var hands = screen.Add<MobileSpecialInputHandler>();
        ControlPlace stick = new("ring", 150, 150, 180, 0), attack = Right("attack", -196, 84, 116), jump = Right("jump", -76, 136, 124),
            heavy = Right("heavy", -316, 76, 100),
            dash = Right("dash", -216, 204, 100), grab = Right("grab", -100, 262, 100), power = Right("power", -328, 184, 92),
                tool = Right("tool", -204, 314, 92);
        Stick(hands, screen, stick);

        hands.attackButton = Button(screen, attack, "attack", TouchElement.Attack);
        hands.jumpButton = Button(screen, jump, "jump", TouchElement.Jump);
        hands.heavyAttackButton = Button(screen, heavy, "heavy", TouchElement.HeavyAttack);
        hands.dashButton = Button(screen, dash, "dash", TouchElement.Dash);
        hands.grabButton = Button(screen, grab, "grab", TouchElement.Grab);
        ui.powerUpButton = Button(screen, power, "power", TouchElement.PowerUp);
        hands.controlledActionButton = Button(screen, tool, "tool", TouchElement.ControlledAction);
        hands.controlledActionImage = hands.controlledActionButton.Transform.Find("Icon").Get<Image>();
        (hands.cloudButton, hands.thunderButton) = (Button(screen, tool, "cloud", TouchElement.ControlledAction), Button(screen, tool, "power", TouchElement.HeavyAttack));
        hands.howlButton = Button(screen, power, "howl", TouchElement.HeavyAttack);
        var beast = ui.mobileControlledActionButton = Place(screen, tool).Part("Of his beast").Off();
        hands.spearButton = Button(beast, "spear", TouchElement.SpecialAttack);
        (hands.bigbugProjectile, hands.hvHeavy) = (Button(beast, "apple", TouchElement.SpecialAttack), Button(beast, "fist", TouchElement.HeavyAttack));
        hands.jumpButtonAnimator = BlinkingAnimator(hands.jumpButton);
        hands.activableButtons =
            [Unlocked(attack, ButtonToActivateType.Attack, ActionId.Attack), Unlocked(jump, ButtonToActivateType.Jump, ActionId.Jump),
                Unlocked(dash, ButtonToActivateType.Dash, ActionId.DashButton)];
        RideButtons(ui, screen);

        ArrangingPage(ui, [stick, attack, jump, heavy, dash, grab, power, tool]);
    }

    static SceneObject Place(SceneObject screen, ControlPlace spot)
    {
        if (spot.Control == null) spot.Control = screen.Part("Place of " + spot.Name).Put(spot.X, spot.Y, spot.Size, spot.Size, spot.AnchorX, 0);
        return spot.Control;
    }

    static void Stick(MobileSpecialInputHandler hands, SceneObject screen, ControlPlace spot)
    {
        var place = Place(screen, spot);
        hands.fakeJoystick = place.Part("Rests").Picture("touch/ring");
        hands.joystick = place.Part("Stick").Picture("touch/ring").Add<TouchStick>(s => s.reach = 70);
        hands.joystick.Object.Get<Image>().color.A = 0.75f;
        hands.joystick.Object.With<TouchZoneConstrainer>(z =>
        {
            (z.followZoneType, z.zoneShape, z.zoneRadius) = (TouchZoneConstrainer.TouchMoveType.Dynamic, TouchZoneConstrainer.ShapeType.Circle, 120);
            z.staticFollowZoneRect = place.Get<CanvasRect>();
        });
    }

    static SceneObject Button(SceneObject screen, ControlPlace spot, string icon, TouchElement element) => Button(Place(screen, spot), icon, element);

    static SceneObject Button(SceneObject place, string icon, TouchElement element)
    {
        var button = place.Part(icon).Picture("touch/button").With<TouchButton>(b => b.element = (int)element);
        button.Part("Icon").Picture("touch/" + icon).Get<CanvasRect>().FillParent(18);
        return button;
    }

    static Animator BlinkingAnimator(SceneObject button)
    {
        var graph = new AnimatorGraph { Name = "Blinks" }.Bool("Blink");
        var layer = graph.Layer("Blinks");
        layer.State("Rests", new ObjectClip("Rests", 1).Scale("Icon", (0, 1, 1))).To("Blinks").When("Blink");
        layer.State("Blinks", new ObjectClip("Blinks", 0.5f, loops: true).Scale("Icon", (0, 1, 1), (0.25f, 1.35f, 1.35f), (0.5f, 1, 1))).To("Rests")
            .When("Blink", false);
        return button.With<Animator>(a => a.graph = graph).Get<Animator>();
    }

    // The place stays, while the button in it comes and goes.
    static ActivableButton Unlocked(ControlPlace spot, ButtonToActivateType type, int action) => spot.Control.Add<ActivableButton>(b =>
        (b.buttonToActivateDesactivate, b.buttonType, b.associatedAction, b.fxOnActivate) =
            (spot.Control.GetBelow<TouchButton>(true).Object, type, action, FightEffects.HandOver));

    // The button to ride a beaten enemy, and to get off again.
    static void RideButtons(PlayerUI ui, SceneObject screen)
    {
        var button = ui.mobileControlButton = screen.Part("Take over").Put(-326, 296, 108, 108, 1, 0).PointerButton().Off();
        button.Part("Glass").Picture("touch/button");
        ui.mobileControlButtonFeedback = button.Part("Blinks").Picture("touch/button")
            .With<AnimateColorUI>(a =>
                (a.progressionCurve, a.speed, a.startColor, a.destinationColor) =
                    (new Curve(new CurveKey(0, 0), new CurveKey(0.5f, 1), new CurveKey(1, 0)), 1.5f, Color.White.WithAlpha(0), Color.White));
        ui.mobileControlButtonImage = button.Part("Icon").Picture("touch/grab").Get<Image>();
        ui.mobileControlButtonImage.Get<CanvasRect>().FillParent(20);
        ui.mobileControlButtonPossessSprite = ui.mobileControlButtonUnPossessSprite = Drawings.Art("touch/grab");      // a hand, as in the hints: an arrow would look like the jump button
        var control = button.Add<ControlEnemyButton>();
        button.Calls(control, nameof(control.OnButtonDown));
    }

    static void ArrangingPage(PlayerUI ui, ControlPlace[] spots)
    {
        var options = ui.optionMenu.Get<OptionTypeSelectionMenu>();
        var page = options.customizableTouchMenu = ui.optionMenu.Page("Arranging");
        page.Part("Veil").Veil(0.6f);
        var menu = page.Part("Controls");
        var manager = options.customizableTouchManager = ui.customizableTouchManager = menu.Add<CustomizableTouchManager>();
        manager.mainCanvas = menu.Get<CanvasRect>();
        manager.confirmationWindowPrefab = Popups.Question;
        (manager.confirmApplyTitleTerm, manager.confirmApplyDescTerm) = ("Touch/Keep", "Touch/KeepDesc");
        (manager.confirmResetTitleTerm, manager.confirmResetDescTerm) = ("Touch/Reset", "Touch/ResetDesc");
        manager.customizableElements = [.. spots.Select(spot => Link(menu, spot))];

        var sheet = page.Part("Sheet").Put(0, 60, 470, 440).Paper();
        sheet.Part("Board").Put(0, 6, 400, 92, level: 1).Board("Keys/Touch", 40);
        var rows = sheet.Part("Rows").Put(0, -66, 0, 0, level: 1).Column(6);
        var switches = sheet.Add<TouchSwitches>();
        switches.controls = rows.ToggleRow("Touch/Shown", 410).Get<Toggle>();
        switches.mouse = rows.ToggleRow("Touch/Mouse", 410).Get<Toggle>();
        rows.TagButton("Keys/Reset", 330, 60).WithoutPressSound().Calls(manager, nameof(manager.ResetToDefault));
        rows.TagButton("UI_MENU/Back", 330, 60).WithoutPressSound().Calls(options, nameof(options.CancelButtonPressed));
        sheet.Part("Help").Put(0, 62, 340, 64, level: 0).Words("Touch/Help", 21, Palette.Brown);
        manager.forbiddenZone = [sheet.Get<CanvasRect>()];
    }

    static CustomizableTouchLink Link(SceneObject menu, ControlPlace spot)
    {
        var element = menu.Part(spot.Name).Put(spot.X, spot.Y, spot.Size, spot.Size, spot.AnchorX, 0);
        var region = element.Picture("touch/button").Get<Image>();
        element.Part("Icon").Picture("touch/" + spot.Name).Get<CanvasRect>().FillParent(spot.Size * 0.18f);
        var place = spot.Control.Get<CanvasRect>();
        return new()
        {
            customTouchElement =
                element.Add<CustomizableTouchElement>(e =>
                    (e.touchRegionImage, e.elementRect, e.touchRegion, e.minSize) =
                        (region, element.Get<CanvasRect>(), element.Get<CanvasRect>(), 70)),
            associatedTouchButtons = [place],
            associatedTouchZones = [place],
        };
    }
}
