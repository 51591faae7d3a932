namespace Common.Kit.Painting.Markers;

/// <summary>A marker that can be chosen.</summary>
/// <param name="ID">A number that is unique among all markers of a scene. The game begins with marker 0.</param>
public abstract record DrawableMarkerData(int ID);

public sealed record PenData(int ID, Color Color) : DrawableMarkerData(ID);

/// <param name="Sprite">The name of the picture that comes out under the finger.</param>
public sealed record PatternData(int ID, string Sprite) : DrawableMarkerData(ID);
