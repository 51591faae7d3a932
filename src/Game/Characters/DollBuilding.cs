namespace Game.Characters;

/// <summary>Dolls for any scene, in one line.</summary>
public static class DollBuilding
{
    /// <summary>How large dolls are on the floors, in proportion to their art.</summary>
    public const float FloorSize = 0.34f;

    extension(Node parent)
    {
        /// <summary>A dressed doll that stands and breathes. Its 0, 0 is the floor between its feet.</summary>
        /// <param name="id">The doll's number in the save file; -1 for one that is dressed by hand.</param>
        public DollsSkinController AddDoll(int id, Vector2 at = default, bool front = false, float size = FloorSize)
        {
            var node = parent.Add($"Doll {id}", at);
            node.Scale = new(size);
            var skeleton = node.Add(new Skeleton("doll"));
            var look = node.Add(new DollsSkinController { IsFront = front });
            node.Add(new DollPropsController());
            node.Add(new PersonageAnimationController());
            look.SetSkinIndex(id);
            skeleton.Play("idle_0");
            return look;
        }
    }
}
