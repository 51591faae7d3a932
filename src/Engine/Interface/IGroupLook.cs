namespace Engine.Interface;

/// <summary>A component that changes how its node and all below it are drawn together.</summary>
interface IGroupLook
{
    float Alpha => 1;

    /// <summary>
    /// The area outside of which nothing is shown, in the node's own space, and the radius of its corners; null: everything is shown.
    /// </summary>
    (Box Area, float Radius)? Clip => null;
}
