/// Dust and a mark on the ground tell where it will fall. It hurts who is under it, and then lies about to be lifted and thrown.
/// It breaks when nobody has had it in his hands for a while.
public class FallingRock : Behaviour
{
    public float warning = 0.8f, lies = 12;                     // seconds
    public float lowest = 2;                                    // units from the ground to its middle
    public float height = 46, speed = 70;                       // units over its mark from which it falls; and a second
    public SceneObject mark;                                    // stays where it is until the rock is down
    public RigidBody rock;
    public SceneObject edge;                                    // hurts heroes on its way, and shows the wind behind it
    public string crumbles = "", falls = "", lands = "";        // an effect, and two sounds

    const float Slow = 1, Rests = 0.1f;                         // units a second; seconds: thrown straight up it is slow for a moment too

    Grabbable thing;
    bool hasLanded;
    float looseFor, stillFor;                                   // seconds

    public override void OnStart()
    {
        thing = rock.Get<Grabbable>();
        Run(Fall());
    }

    public override void OnFrame()
    {
        bool isLoose = hasLanded && (rock == null || thing.canBeGrabbed);
        looseFor = isLoose ? looseFor + Clock.Delta : 0;
        stillFor = isLoose && rock != null && rock.Velocity.Length() < Slow ? stillFor + Clock.Delta : 0;
    }

    /// Not in somebody's hands, and not in the air.
    public bool LiesAbout => stillFor > Rests;

    IEnumerator<Wait> Fall()
    {
        var stone = rock.Object;
        (stone.Active, edge.Active) = (false, true);
        Audio.Fire(falls, Object);
        yield return Wait.Seconds(warning);
        stone.Active = true;
        (rock.Position, rock.IsKinematic, rock.Velocity) = (Transform.Position.Flat() + new Vector2(0, height), true, new(0, -speed));
        yield return Wait.Until(() => rock == null || rock.Position.Y < Transform.Position.Y + speed * Clock.Step + lowest);
        edge.Active = false;
        (rock.IsKinematic, rock.Velocity) = (false, new(0, -5));
        Audio.Fire(lands, stone);
        mark.Active = false;
        hasLanded = true;
        yield return Wait.Until(() => looseFor > lies);
        Crumble();
    }

    public void Crumble()
    {
        if (rock != null) FxSpawner.SpawnFx(crumbles, rock.Transform.Position, null);
        TavikGameObject.Destroy(Object);
    }
}
