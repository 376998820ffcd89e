/// Dust and a mark on the ground tell where it will fall. It hurts who is under it, and then lies about to be lifted and thrown.
public class FallingRock : Behaviour
{
    public float warning = 0.8f, lies = 12;                     // seconds
    public float height = 46, speed = 70;                       // units over its mark from which it falls; and a second
    public SceneObject mark;                                    // stays where it is until the rock is down
    public RigidBody rock;
    public Collider edge;                                       // hurts heroes on its way
    public string crumbles = "", falls = "", lands = "";        // an effect, and two sounds

    public override void OnStart() => Run(Fall());

    IEnumerator<Wait> Fall()
    {
        var stone = rock.Object;
        (stone.Active, edge.Enabled) = (false, true);
        Audio.Fire(falls, Object);
        yield return Wait.Seconds(warning);
        stone.Active = true;
        (rock.Position, rock.IsKinematic, rock.Velocity) = (Transform.Position.Flat() + new Vector2(0, height), true, new(0, -speed));
        yield return Wait.Until(() => rock == null || rock.Position.Y < Transform.Position.Y + speed * Clock.Step + 1.5f);
        edge.Enabled = false;
        (rock.IsKinematic, rock.Velocity) = (false, new(0, -5));
        Audio.Fire(lands, stone);
        mark.Active = false;
        yield return Wait.Seconds(lies);
        if (rock != null) FxSpawner.SpawnFx(crumbles, stone.Transform.Position, null);
        TavikGameObject.Destroy(Object);
    }
}
