/*
 * Puts a small guest together from separate pictures, a body with arms and a head hung on it, and
 * moves them with sine waves. Add builds the node and calls Dress, which fills in the body, head
 * and arms that OnUpdate turns in each frame. A touch leads to Jump, whose isJumping flag also
 * makes the arms wave faster and wider until the landing.
 */
namespace Game.MainMenu;

/// <summary>A little guest in the picture of the building: sways, nods and waves, each in its own time, and jumps for joy when touched.</summary>
sealed class Visitor : Component, IPointerClick
{
    const float Height = 1.05f;
    /// <summary>
    /// Joints in pixels of the guest's pictures, with Y pointing down. Shoulder.X is the distance
    /// from the middle line at 60, not a position.
    /// </summary>
    static readonly Vector2 Feet = new(60, 130), Neck = new(60, 64), Shoulder = new(9.5f, 75);

    static readonly string[] pops = ["pop-1", "pop-2", "pop-3"];

    readonly List<(Node Node, int Side)> arms = [];
    /// <summary>
    /// Random for each guest, so that neighbours do not sway in step.
    /// </summary>
    readonly float phase = Chance.Range(0, 6.28f), pace = Chance.Range(0.8f, 1.25f);
    Node body = null!, head = null!;
    bool isJumping;

    public static Visitor Add(Node parent, MenuVisitor guest, Vector2 place)
    {
        var node = parent.Add("Visitor " + guest.Number, place);
        // A negative Size mirrors the guest; the absolute value for Y keeps it upright.
        node.Scale = new(guest.Size, MathF.Abs(guest.Size));
        node.Add(new SortingGroup { SortingOrder = guest.Order });
        node.Add(new BoxCollider(0.7f, Height) { Offset = new(0, Height / 2), IsTrigger = true });
        var visitor = new Visitor();
        // Dressed before it joins the node, so body and head are set by the time updates can come.
        visitor.Dress(node.Add("Body"), guest);
        return node.Add(visitor);
    }

    void Dress(Node root, MenuVisitor guest)
    {
        var name = $"ui/menu/visitors/{guest.Number}";
        body = root;
        Add(body, name, Feet, default, 0);
        for (var i = 0; i < guest.Arms.Length; i++)
        {
            // The side picks the shoulder: 1 gives 60 + 9.5 = 69.5, and -1 gives 50.5.
            var shoulder = new Vector2(60 + Shoulder.X * guest.Arms[i], Shoulder.Y);
            arms.Add((Add(body.Add("Arm"), $"{name}-arm{i}", shoulder, shoulder - Feet, 1), guest.Arms[i]));
        }
        head = Add(body.Add("Head"), name + "-head", Neck, Neck - Feet, 2);
    }

    static Node Add(Node node, string name, Vector2 joint, Vector2 fromFeet, int order)
    {
        var picture = Picture.Load(name);
        // The pivot is the joint, so a part turns about its neck or shoulder and not about its
        // middle.
        picture.Pivot = joint;
        // Turns pixels into units and flips Y: the neck is (0, -66) from the feet, which becomes
        // 0.66 above them.
        node.Position = new Vector2(fromFeet.X, -fromFeet.Y) / 100;
        node.Add(new Sprite(picture, order));
        return node;
    }

    protected override void OnUpdate()
    {
        var time = (float)Time.Now * pace + phase;
        var lively = isJumping ? 2.5f : 1;
        body.Rotation = 1.6f * MathF.Sin(time * 1.7f);
        body.Scale = new(1, 1 + 0.012f * MathF.Sin(time * 3.4f));
        head.Rotation = 4 * MathF.Sin(time * 1.3f + 1);
        // At full waving an arm swings from 4 - 11 = -7 to 15, and during a jump from -23.5 to
        // 31.5. The side mirrors this for the other arm.
        foreach (var (arm, side) in arms) arm.Rotation = side * (4 + 11 * lively * MathF.Sin(time * 6) * Waving(time));
    }

    /// <summary>Now and then, not all the time.</summary>
    float Waving(float time) => isJumping ? 1 : Math.Clamp(0.35f + MathF.Sin(time * 0.9f), 0.12f, 1);

    public void OnPointerClick(PointerEvent e) => Jump();

    public void Jump()
    {
        // Further touches are ignored until the landing, so jumps cannot overlap and body.Position
        // is the resting place when the next one starts.
        if (isJumping) return;
        isJumping = true;
        AudioController.PlaySound(Chance.Pick(pops));
        Particles.Show(Effects.Hearts with { Rate = 0, Burst = 4, Seconds = 0.1f, Size = (0.3f, 0.6f) }, body.PointToWorld(new(0, Height)));
        body.JumpTo(body.Position, 0.16f, 2, 0.6f).OnDone(() => isJumping = false);
    }
}
