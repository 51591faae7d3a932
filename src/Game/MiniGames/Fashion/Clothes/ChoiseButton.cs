namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The place of a pattern on a page of the book.</summary>
sealed class ChoiseButton(Action<int> choose) : Component, IPointerClick
{
    int index;

    public void Show(int pattern)
    {
        index = pattern;
        Node.Active = pattern < DressData.AllVariants.Count;
    }

    public void OnPointerClick(PointerEvent e) => choose(index);
}
