/*
 * Lets the guided play make the cone to its end, then compares the result with what the child
 * chose on the way. Choices are numbers that form part of the picture names, so taste 2 must show
 * ball-bits-2 three times.
 */
using Game.MiniGames.IceCream.Classic;

namespace Walks.IceCream;

/// <summary>Three balls in a cone, from the egg to the decoration.</summary>
sealed class Classic() : Recipe("classic")
{
    protected override void Make(Child child)
    {
        child.PlayAlong();
        var cone = child.Find("Cone");
        var pictures = child.Sees(cone);
        child.Expect(pictures.Contains($"cone-{child.Chosen["cone"]}"), "it is not the chosen cone");
        child.Expect(pictures.Count(picture => picture == $"ball-bits-{child.Chosen["taste"]}") == 3,
            "three balls of the chosen taste were to lie in the cone");
        // Tint is checked apart from the pictures, as a ball could have the right bits and the
        // wrong colour.
        child.Expect(cone.AllBelow<IceCreamBall>().All(ball =>
            ball.Node.Require<Sprite>().Tint == IceCreamTasteData.All[child.Chosen["taste"]]), "a ball has not the colour of its taste");
        child.Expect(pictures.Contains($"decor-{child.Chosen["decor"]}"), "the decoration is missing");
    }
}
