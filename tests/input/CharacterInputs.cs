/// The inputs that a character gets from its player or its brain. The game can block single buttons.
public class CharacterInputs : GameTest
{
    readonly Custom2DController controller;
    readonly InputHandler inputs;

    public CharacterInputs()
    {
        var hero = new SceneObject("hero");
        controller = hero.Add<Custom2DController>();
        inputs = hero.Add<InputHandler>();
        inputs.controller = controller;
        controller.PlayerInput = Input.Player(0);
    }

    void Press(KeyCode key)
    {
        Input.Keyboard.Press(key);
        GameLoop.RunFrame(0.02);
    }

    [Theory]
    [InlineData(DisabledType.none, true, true, true)]
    [InlineData(DisabledType.low, false, true, true)]
    [InlineData(DisabledType.high, false, false, true)]
    public void ABlockHidesAButtonFromLowerPriorities(DisabledType block, bool none, bool low, bool high)
    {
        inputs.SetDisabledInputValue(InputType.jump, block);
        Press(KeyCode.Space);
        Assert.Equal((none, low, high), (Hears(DisabledType.none), Hears(DisabledType.low), Hears(DisabledType.high)));
        bool Hears(DisabledType level) => inputs.GetInputValue(InputType.jump, level);
    }

    [Fact]
    public void ABlockedStickRests()
    {
        Press(KeyCode.D);
        Assert.Equal((1, 1), (inputs.data.horizontal, inputs.DirectionSign()));
        inputs.SetDisabledInputValue(InputType.horizontal, DisabledType.low);
        Assert.Equal(0, inputs.GetAxisInputValue(InputType.horizontal, DisabledType.none));
        Assert.Equal(1, inputs.GetAxisInputValue(InputType.horizontal, DisabledType.low));
        GameLoop.RunFrame(0.02);
        Assert.Equal(0, inputs.data.horizontal);
    }

    [Fact]
    public void ReadsAreNotedExceptForMenuButtons()
    {
        Input.Keyboard.Press(KeyCode.P);
        Press(KeyCode.Space);
        Assert.True(inputs.GetInputValue(InputType.jump, DisabledType.none) && inputs.GetInputValue(InputType.start, DisabledType.none));
        Assert.Equal((true, false), (inputs.data.jump, inputs.data.start));
        GameLoop.RunFrame(0.02);
        Assert.True(inputs.data.jump);
        Assert.False(inputs.GetInputValue(InputType.jump, DisabledType.none));
        Assert.False(inputs.data.jump);
    }

    [Fact]
    public void ACharacterWithoutAPlayerReadsItsBrainsInput()
    {
        controller.PlayerInput = null;
        foreach (var type in inputs.AllInputTypes)
        {
            inputs.SetInputValue(type, true);
            inputs.SetInputValue(type, 0.5f);
        }
        GameLoop.RunFrame(0.02);
        foreach (var type in inputs.AllInputTypes)
        {
            Assert.Equal(!InputHandler.IsAxisInput(type), inputs.GetInputValue(type, DisabledType.none));
            Assert.Equal(InputHandler.IsAxisInput(type) ? 0.5f : 0, inputs.GetAxisInputValue(type, DisabledType.none));
        }
        inputs.ResetAllInput();
        Assert.Equal(default, inputs.data);
        inputs.SetInputValue(InputType.changePlayer, true);
        Assert.True(inputs.GetInputValue(InputType.changePlayerShortPress, DisabledType.none));
    }

    [Fact]
    public void OnlyHeldButtonsAreReadWhileAPauseEnds()
    {
        Input.Keyboard.Press(KeyCode.D);
        Press(KeyCode.Space);
        InputHandler.noInput = true;
        Assert.False(inputs.GetInputValue(InputType.jump, DisabledType.high));
        Assert.True(inputs.GetInputValue(InputType.jumpHold, DisabledType.high));
        Assert.Equal(0, inputs.GetAxisInputValue(InputType.horizontal, DisabledType.high));
        Assert.Equal(1, inputs.data.horizontal);
    }

    [Theory]
    [InlineData(-0.5f, -0.7f, true)]
    [InlineData(-0.5f, -0.3f, false)]
    [InlineData(-0.5f, 0.7f, false)]
    [InlineData(0, 0, true)]
    [InlineData(0, 0.1f, true)]
    [InlineData(0, -0.1f, false)]
    public void StickConditions(float needed, float pushed, bool met)
    {
        var pad = new Pad("Pad");
        Input.Plug(pad);
        pad.Set(PadElement.LeftStickX, pushed);
        GameLoop.RunFrame(0.02);
        Assert.Equal(met, inputs.IsInputConditionRespected(InputType.horizontal, new(needed), InputBehaviorType.Down));
    }

    [Fact]
    public void ButtonConditionsLookThroughBlocks()
    {
        inputs.SetDisabledInputValue(InputType.jump, DisabledType.high);
        Press(KeyCode.Space);
        Assert.True(inputs.IsInputConditionRespected(InputType.jump, null, InputBehaviorType.Down));
        Assert.False(inputs.IsInputConditionRespected(InputType.jumpHold, null, InputBehaviorType.Hold));
        Assert.True(inputs.IsInputConditionRespected(ActionId.Jump, null, InputBehaviorType.Hold));
        controller.PlayerInput = null;
        Assert.False(inputs.IsInputConditionRespected(ActionId.Jump, null, InputBehaviorType.Hold));
    }

    [Fact]
    public void ActionsAndInputsFindEachOther()
    {
        Assert.Equal(ActionId.Select, InputHandler.InputTypeToAction(InputType.select).Id);
        Assert.Null(InputHandler.InputTypeToAction(InputType.grabHold));
        Assert.Equal(InputType.grabHold, InputHandler.ActionToInputType(Input.Action(ActionId.Grab), true));
        Assert.Equal(InputType.select, InputHandler.ActionToInputType(null, false));
        Assert.True(InputHandler.IsAxisInput(ActionId.enterDoor));
    }
}
