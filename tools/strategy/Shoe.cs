/// <summary>How many cards of each value are left: 1 for an ace, 10 for tens and face cards.</summary>
public sealed class Shoe
{
    const int Ten = 10;

    readonly int[] left = new int[Ten + 1];

    public Shoe(int decks)
    {
        for (var value = 1; value <= Ten; value++) left[value] = decks * (value == Ten ? 16 : 4);
        Count = decks * 52;
    }

    public int Count { get; private set; }

    public int this[int value] => left[value];

    /// <summary>The chance that the next card has this value.</summary>
    public double Chance(int value) => (double)left[value] / Count;

    public void Take(int value)
    {
        left[value]--;
        Count--;
    }

    public void PutBack(int value)
    {
        left[value]++;
        Count++;
    }
}
