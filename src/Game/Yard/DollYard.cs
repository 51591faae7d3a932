/*
 * Shows the ready-made dolls in rows of ten, with even numbers from the front.
 */
using Game.Characters;

namespace Game.Yard;

/// <summary>All ready-made dolls.</summary>
public sealed class DollYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#CFE8FF") });
        for (var i = 0; i < ReadyDolls.Count; i++)
        {
            SaveManager.SetSkinVariant(ReadyDolls.Look(i));
            // Doll 13 is in column 3 of row 1, at (-2.82, -1.5).
            Root.AddDoll(i, new(-8.4f + i % 10 * 1.86f, 1.9f - i / 10 * 3.4f), front: i % 2 == 0);
        }
    }
}
