public static class TemplateCopies
{
    class Body : Behaviour
    {
        public float speed = 3, weight = 2;
        public Vector3 aim = Vector3.UnitX;
        public Color tint = Color.White;
        public string sound = "";
        public Body next;
    }

    class Weapon : Behaviour
    {
        public int damage = 5;
        public float[] delays = [0.1f, 0.2f];
        public List<string> effects = new();
        public Hit hit = new();
        public Body owner;
    }

    class Hit
    {
        public float force, stun = 1;
        public string sound = "";
    }

    class Marker : Component { public int number; }

    // Builds 60 objects with 200 components, their transforms included.
    static SceneObject MakeByHand()
    {
        var root = SceneObject.Template("Crab");
        Body last = null;
        for (int i = 0; i < 60; i++)
        {
            var at = i == 0 ? root : new SceneObject("Part", root.Transform);
            at.Transform.LocalPosition = new(i, 0, 0);
            var body = at.Add<Body>();
            (body.speed, body.next, body.sound) = (i, last, "Step");
            last = body;
            var weapon = at.Add<Weapon>();
            (weapon.damage, weapon.owner) = (i, body);
            weapon.effects.Add("Dust");
            weapon.hit.force = 3;
            if (i < 20) at.Add<Marker>().number = i;
        }
        return root;
    }

    public static void TemplateOf200Components()
    {
        var template = MakeByHand();
        var byHand = Measure.TimeRounds(() => MakeByHand());
        var copies = Measure.TimeRounds(() => Copying.CopyTree(template, Scene.None, true));
        Measure.Print("60 objects, 200 components by constructors", byHand);
        Measure.Print("the same as a copy of a template", copies);
        Console.WriteLine($"  copy / by hand: {copies.Median / byHand.Median:0.00}");
    }
}
