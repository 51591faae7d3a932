namespace Common.Characters.Emoji;

/// <summary>The thought cloud of a customer: one picture, of the thing that it wishes for.</summary>
public sealed class RecipeWishCloud(EmojiCloud cloud) : Component
{
    Picture? wish;

    /// <param name="head">The point at the customer's head to which the cloud's tail points.</param>
    public static RecipeWishCloud AddTo(Node parent, Vector2 head, float size = 1.6f, int order = 100)
    {
        var node = parent.Add("Wish", head);
        node.Scale = new(size);
        return node.Add(new RecipeWishCloud(node.Add(new EmojiCloud { SortingOrder = order })));
    }

    /// <summary>Changes the picture; a hidden cloud stays hidden.</summary>
    public void SetWishImage(Picture wishImage)
    {
        wish = wishImage;
        if (cloud.IsShown) cloud.Emoji.Show([new EmojiReactionData(Reaction.None, wishImage)]);
    }

    public void Show(Picture wishImage)
    {
        wish = wishImage;
        Show();
    }

    public void Show()
    {
        if (wish != null) cloud.Show(wish);
    }

    public void Hide() => cloud.Hide();
}
